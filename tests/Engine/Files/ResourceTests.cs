/*
 * Checks that resources are found by path and type, whether they come from a registered function
 * or from a file in the content folder. Templates are built at the first search and then shared,
 * and only copies of them come to life.
 */
namespace Velmora.Engine.Tests;

public sealed class ResourceTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Resources_are_found_by_path_and_type_and_templates_are_built_once()
    {
        int built = 0;
        Resources.Add("Transport/TruckView", () =>
        {
            built++;
            var truck = new SceneObject("truck");
            truck.Add<Probe>();
            return truck;
        });
        // The probes' log is static, so entries of earlier tests have to go before anything is
        // built here.
        Probe.Log.Clear();

        var template = Resources.Find<Probe>("Transport/TruckView")!;
        Assert.Same(template.Object, Resources.Find<SceneObject>("Transport/TruckView"));
        Assert.Equal(1, built);
        // Building the template ran none of the logged component events; they come with the copy
        // below.
        Assert.Empty(Probe.Log);
        Assert.Null(Resources.Find<Canvas>("Transport/TruckView"));
        Assert.Null(Resources.Find<SceneObject>("Transport/Nothing"));

        SceneObject.Copy(template);
        Assert.Equal(["create truck", "enable truck"], Probe.Log);
    }

    [Fact]
    public void Data_files_that_came_with_the_game_are_resources_too()
    {
        var content = Directory.CreateTempSubdirectory();
        Directory.CreateDirectory(Path.Combine(content.FullName, "Data"));
        File.WriteAllBytes(Path.Combine(content.FullName, "Data", "gameData.bytes"), [1, 2, 3]);
        // The host is started after the file is written and looks in this folder. The resource
        // path is relative to the folder and leaves out the extension.
        using var other = new TestHost(new HostOptions { ContentFolder = content.FullName });

        Assert.Equal([1, 2, 3], Resources.Find<byte[]>("Data/gameData"));
        Assert.Null(Resources.Find<byte[]>("Data/eventData"));
        content.Delete(true);
    }
}
