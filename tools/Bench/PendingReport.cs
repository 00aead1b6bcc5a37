/*
 * Finds the types marked with PendingAttribute in the assembly that declares the attribute itself,
 * and prints their names in alphabetical order, followed by how many there are.
 */
using System.Reflection;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>Lists the controllers whose rules are still to come.</summary>
internal static class PendingReport
{
    public static void Write()
    {
        string[] pending =
        [
            .. from type in typeof(PendingAttribute).Assembly.GetTypes()
               where type.IsDefined(typeof(PendingAttribute))
               orderby type.Name
               select type.Name,
        ];
        foreach (string name in pending) Console.WriteLine(name);
        Console.WriteLine($"{pending.Length} to come");
    }
}
