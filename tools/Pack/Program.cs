/*
 * Builds the shipped folder in one run and returns 0 on success, 1 for faulty input or packages,
 * and 2 for wrong arguments.
 */
using Velmora.Pack;

if (args is not [var packageFolder, var pictureLists, var tableFolder, var contentFolder])
{
    Console.Error.WriteLine("""
        Usage: Pack PACKAGES PICTURES TABLES CONTENT
        Writes the folder that ships with the game from npm packages, the lists of pictures and the designers' sheets.
        """);
    return 2;
}

try
{
    var content = new ContentFolder(contentFolder);
    var data = GameTables.Pack(tableFolder, content);
    // Comes after the tables, because it reads the data files back from the content folder.
    HostFolder.Pack(content, data);

    var packages = new Packages(packageFolder);
    // Held to the end of the try block, so it also covers the reading of fonts and pictures.
    using var turn = packages.TakeTurn();
    packages.Restore();

    content.Write("NOTICE.txt", File.ReadAllBytes(Path.Combine(packageFolder, "NOTICE.txt")));
    Fonts.Pack(packages, content);
    Pictures.Pack(packages, pictureLists, content);
    // Must stay last: it deletes each file that has not been written by then.
    content.RemoveOthers();
    return 0;
}
catch (BrokenSheetsException faults)
{
    Console.Error.WriteLine(faults.Message);
    return 1;
}
catch (Exception failure) when (failure is InvalidDataException or DirectoryNotFoundException)
{
    Console.Error.WriteLine($"error: {failure.Message}");
    return 1;
}
