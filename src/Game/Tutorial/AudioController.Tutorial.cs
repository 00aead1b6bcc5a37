namespace Velmora.Game;

public sealed partial class AudioController
{
    public const string
        TutorGuyAppearTrigger = "TutorGuyAppear",
        TutorPhraseSkipTrigger = "TutorPhraseSkip",
        TutorStageCompletedTrigger = "TutorStageCompleted";
}
