namespace Vitrail.Showroom;

/// <summary>Leads a headless game through the tower by pressing its buttons. The game needs a server; the fights are the caller's.</summary>
public sealed class TowerClimb(HeadlessBattle game)
{
    public static bool IsShown(string button) => Find(button) != null;

    /// <summary>From the title, returns with the tower open on a floor.</summary>
    public void Open(MainCharacterData hero, int floor)
    {
        TowerLauncher.Enter(hero, floor);
        WaitFor("btnStart");
    }

    public void WaitFor(string button) => game.StepUntil(() => IsShown(button) && !game.Get<SceneLoader>().IsLoading);

    /// <summary>Waits for a button, presses it and lets a server call that it makes be answered.</summary>
    public void Press(string button)
    {
        WaitFor(button);
        var found = Find(button)!;
        found.Clicked.Raise(found.Owner);
        game.Step(frames: 6);
    }

    /// <summary>Picks a card, from 1, if any buff is on offer, and returns when the room's battle runs.</summary>
    public void EnterRoom(int card = 1)
    {
        if (IsShown("buff1"))
            Press($"buff{card}");
        game.StepUntil(() => game.IsRunning && game.Result == DungeonResult.Undefined);
    }

    /// <summary>Of several, the one in the topmost window.</summary>
    private static Button? Find(string name) =>
        Scenes
            .FindAll<Button>()
            .Where(button => button.IsActive && button.Owner.Name == name && button.CanBePressed)
            .MaxBy(button => button.Owner.GetInParents<AbsPopup>()?.CanBack == true);
}
