/*
 * Starts the report or trial that the first word names, and passes on the words after it. Trials
 * return their own exit code, reports end with the one of the environment, and a wrong start gives
 * 2 with only its message on the error stream. Other exceptions are not caught here.
 */
using Velmora.Bench;
using Velmora.Engine.Desktop;

try
{
    return Run();
}
catch (Exception wrong) when (wrong is StartException or DirectoryNotFoundException)
{
    Console.Error.WriteLine(wrong.Message);
    return 2;
}

int Run()
{
    // Patterns are tried from top to bottom, and some fit only an exact number of words. The bare
    // "sound" or "mix" is refused, but what fits no pattern, such as an unknown word, reaches the
    // last line and is taken as the choice of budgets.
    if (args is ["sound", var folder]) SoundReport.Write(folder);
    else if (args is ["mix", var recordings]) return MixReport.Run(recordings);
    else if (args is ["sound" or "mix"]) throw new StartException($"{args[0]} needs a folder to write to.");
    else if (args is ["pictures", var ours, var targets]) PictureReport.Write(ours, targets);
    else if (args is ["names", ..]) NamesReport.Write(args.ElementAtOrDefault(1) ?? "");
    else if (args is ["play", ..]) PlayReport.Write(args[1..]);
    else if (args is ["event", ..]) EventReport.Write(args[1..]);
    else if (args is ["prices", ..]) PriceSearch.Write(args[1..]);
    else if (args is ["week", ..]) return WeekTrial.Run(args[1..]);
    else if (args is ["idle", ..]) IdleReport.Write(args[1..]);
    else if (args is ["season", ..]) SeasonReport.Write(args[1..]);
    else if (args is ["clicks", ..]) return ClicksTrial.Run(args[1..]);
    else if (args is ["restarts", ..]) return GoodsTrial.Run(Number(1, 200), Number(2, 1));
    else if (args is ["kill-saves", ..]) return KilledSaves.Run(Number(1, 200), Number(2, 1));
    else if (args is ["save-until-killed", var data]) new SavingProgram(data).SaveForEver();
    else if (args is ["kill-game", ..]) return KilledGame.Run(Number(1, 200), Number(2, 1));
    else if (args is ["deal-until-killed", var played, var life]) DealingGame.Play(played, int.Parse(life));
    else if (args is ["fuzz-game", ..]) return FuzzedGame.Run(Number(1, 500), Number(2, 0));
    else if (args is ["fuzz-saves", ..]) return FuzzedSaves.Run(Number(1, 10_000), Number(2, 1));
    else if (args is ["openings", ..]) OpeningReport.Write(args[1..]);
    else if (args is ["trial", var trial, var save]) BudgetTable.RunTrial(trial, save);
    else return args is ["keep"] ? BudgetTable.Write([], keep: true) : BudgetTable.Write(only: args, keep: false);
    return Environment.ExitCode;
}

// A missing word gives the usual number, a word that is no number ends the start. "restarts 50"
// runs with 50 and 1, while "restarts many" throws, which leads to exit code 2.
int Number(int place, int usual) =>
    args.ElementAtOrDefault(place) is not { } word ? usual
    : int.TryParse(word, out int number) ? number
    : throw new StartException($"{args[0]} takes numbers, not \"{word}\".");
