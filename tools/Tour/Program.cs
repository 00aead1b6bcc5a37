/*
 * Plays the script from standard input line by line, skipping blank lines and those that begin
 * with #, and exits with 2 when it cannot begin, 1 after a failure or complaints, else 0.
 */
using Velmora.Engine.Desktop;
using Velmora.Tour;

if (args is not [var folder])
{
    Console.WriteLine(
        $"Tour FOLDER < SCRIPT: plays the real game on a desktop of its own, and leaves pictures in FOLDER. Lines of a script:\n{Script.Help}");
    return 2;
}

if (SpareDesktop.Missing is { Length: > 0 } missing)
{
    Console.Error.WriteLine($"The tour needs {missing}.");
    return 2;
}

using var script = new Script(new Album(folder));
try
{
    while (Console.ReadLine()?.Trim() is { } line)
        if (line is not ("" or ['#', ..]))
            script.Do(line);
    // A game still open hands over its complaints only when it quits.
    script.Finish();
}
catch (Exception failure) when (failure is TourException or StartException)
{
    Console.Error.WriteLine(failure.Message);
    return 1;
}
Console.Error.Write(script.Complaints);
return script.Complaints.Length == 0 ? 0 : 1;
