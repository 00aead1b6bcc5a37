/*
 * Names the sounds that films tie to moments of their clips; FilmSet.Hear passes them to
 * CallTrigger when the clip gets there.
 */
namespace Velmora.Game;

public sealed partial class AudioController
{
    public const string
        FilmPopTrigger = "FilmPop",
        FilmBiteTrigger = "FilmBite",
        FilmOhTrigger = "FilmOh",
        FilmStretchTrigger = "FilmStretch",
        FilmLiftTrigger = "FilmLift",
        FilmStepTrigger = "FilmStep",
        FilmSplatTrigger = "FilmSplat",
        FilmEndTrigger = "FilmEnd",
        FilmMotorTrigger = "FilmMotor";
}
