using Velmora.Bench;

if (args is ["sound", var folder]) SoundReport.Write(folder);
else if (args is ["pictures", var ours, var targets]) PictureReport.Write(ours, targets);
else if (args is ["names", ..]) NamesReport.Write(args.ElementAtOrDefault(1) ?? "");
else if (args is ["play", ..]) PlayReport.Write(args[1..]);
else if (args is ["event", ..]) EventReport.Write(args[1..]);
else if (args is ["prices", ..]) PriceSearch.Write(args[1..]);
else if (args is ["week", ..]) return WeekTrial.Run(args[1..]);
else if (args is ["season", ..]) SeasonReport.Write(args[1..]);
else if (args is ["restarts", ..]) return GoodsTrial.Run(int.Parse(args.ElementAtOrDefault(1) ?? "200"), int.Parse(args.ElementAtOrDefault(2) ?? "1"));
else if (args is ["pending"]) PendingReport.Write();
else if (args is ["kill-saves", ..]) return KilledSaves.Run(args is [_, var times] ? int.Parse(times) : 200);
else if (args is ["save-until-killed", var data]) new SavingProgram(data).SaveForEver();
else if (args is ["fuzz-saves", ..]) return FuzzedSaves.Run(args is [_, var files] ? int.Parse(files) : 10_000);
else if (args is ["trial", var trial, var save]) BudgetTable.RunTrial(trial, save);
else return args is ["keep"] ? BudgetTable.Write([], keep: true) : BudgetTable.Write(only: args, keep: false);
return Environment.ExitCode;
