using Velmora.Bench;

if (args is ["sound", var folder]) SoundReport.Write(folder);
else if (args is ["pictures", var ours, var targets]) PictureReport.Write(ours, targets);
else if (args is ["pending"]) PendingReport.Write();
else BudgetTable.Write(keep: args is ["keep"]);
