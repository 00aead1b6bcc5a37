using Velmora.Bench;

if (args is ["sound", var folder]) SoundReport.Write(folder);
else Console.WriteLine("Bench");
