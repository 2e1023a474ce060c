/*
 * Adds up the steps of the game loop and credits the hero with one second when the sum reaches
 * DELAY.
 */
namespace Vitrail.Player;

/// <summary>Counts the seconds played with the current hero.</summary>
public sealed class PlayTimeManager : SimTimeObserver
{
    private const float DELAY = 1;

    private MainCharacterData? hero;
    private float time;

    [Inject]
    public MainCharacterData? MainCharacterData
    {
        get => hero;
        // A part of a second gathered for one hero is not carried to the next.
        set => (hero, time) = (value, 0);
    }

    public void OnSimTime(float dt)
    {
        if ((time += dt) < DELAY)
            return;
        time = 0;
        hero?.AddPlayTime(1);
    }
}
