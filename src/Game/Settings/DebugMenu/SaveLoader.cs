using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Lets a tester play with the dump that a player has sent: the newest one in the folder of dumps. The tester's own save is put aside and comes
/// back afterwards, and the cloud hears of neither meanwhile.
/// </summary>
internal sealed class SaveLoader(SaveLoaderWindow window, ICloudSave cloudSave)
{
    public const string StateKey = "save.loader.state";

    private static string OwnSave => SaveSystem.InData("own-save.data");

    public void Init()
    {
        window.AddButtonsCallback(() => Attempt(LoadNewestDump), () => Attempt(ReturnToOwnSave));
        window.SetOnOpenCallBack(() =>
        {
            window.SetStatusText(CheatsController.IsSaveLoaderActive ? "On: playing a loaded dump, without the cloud" : "Off: playing your own save");
            window.ClearLog();
            window.SetLogText($"Dumps are looked for in {SaveDump.Folder}\n");
        });
    }

    private static void TakeOver(byte[] pack, bool isLoaderOn)
    {
        SaveTools.ReplaceSave(pack);
        Preferences.Set(StateKey, isLoaderOn ? 1 : 0);
        Preferences.Flush();
        WelcomeRewardController.FirstTimeShow = true;
        GameController.ReloadScene();
    }

    private void Attempt(Action step)
    {
        try
        {
            step();
        }
        catch (Exception error) when (error is InvalidDataException || WholeFile.IsRefusal(error))
        {
            window.SetLogText($"Failed: {error.Message}\n");
        }
    }

    private void LoadNewestDump()
    {
        byte[] dump = File.ReadAllBytes(SaveDump.FindNewest() ?? throw new FileNotFoundException("There is no dump."));
        if (!CheatsController.IsSaveLoaderActive) WholeFile.Write(OwnSave, cloudSave.GetSaveZippedBytes());
        TakeOver(dump, isLoaderOn: true);
    }

    private void ReturnToOwnSave()
    {
        if (CheatsController.IsSaveLoaderActive) TakeOver(File.ReadAllBytes(OwnSave), isLoaderOn: false);
        else window.SetLogText("The loader is off already.\n");
    }
}
