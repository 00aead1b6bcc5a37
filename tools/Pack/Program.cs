using Velmora.Pack;

if (args is not [string packageFolder, string pictureList, string tableFolder, string contentFolder])
{
    Console.Error.WriteLine("Usage: Pack PACKAGES PICTURES TABLES CONTENT: writes the folder that ships with the game from npm packages, a list of pictures and sheets.");
    return 2;
}

try
{
    var packages = new Packages(packageFolder);
    using var turn = packages.TakeTurn();
    packages.Restore();

    var content = new ContentFolder(contentFolder);
    content.Write("NOTICE.txt", File.ReadAllBytes(Path.Combine(packageFolder, "NOTICE.txt")));
    Fonts.Pack(packages, content);
    Pictures.Pack(packages, pictureList, content);
    Sheets.Pack(tableFolder, content);
    content.RemoveOthers();
    return 0;
}
catch (InvalidDataException failure)
{
    Console.Error.WriteLine(failure.Message);
    return 1;
}
