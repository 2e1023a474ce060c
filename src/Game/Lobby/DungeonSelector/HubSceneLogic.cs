/*
 * Wires each button of the hub to one scene when the component is created. All of them go through
 * Link, so a new entry needs a child button and one more call there.
 */
namespace Vitrail.Lobby;

/// <summary>Leads to the title and to the developers' selectors.</summary>
public sealed class HubSceneLogic : Component
{
    [Child]
    private readonly Button splash;

    [Child]
    private readonly Button dungeon;

    [Child]
    private readonly Button pvp;

    [Child]
    private readonly Button boss;

    [Child]
    private readonly Button bloodTower;

    /// <summary>
    /// Hides the button if the scene is not known, so that it offers no dead end. Call it once per
    /// button, as each call adds another click handler.
    /// </summary>
    public static void Link(Button button, string sceneName)
    {
        button.Owner.Active = Scenes.IsKnown(sceneName);
        button.Clicked += () => Scenes.Load(sceneName).Done();
    }

    protected override void OnCreated()
    {
        Link(splash, PromiseSceneManager.SPLASH_SCENE);
        Link(dungeon, PromiseSceneManager.DUNGEON_SELECTOR);
        Link(pvp, PromiseSceneManager.PVP_CHARACTER_SELECTION);
        Link(boss, PromiseSceneManager.BOSS_MODE_SELECTION);
        Link(bloodTower, PromiseSceneManager.BLOOD_TOWER_SELECTION);
    }
}
