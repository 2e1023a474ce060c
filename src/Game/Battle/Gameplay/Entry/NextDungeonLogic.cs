/*
 * Finds the battle after the one bound in the root context and passes it to EnterDungeonLogic,
 * which binds it in turn. Without a root context nothing happens.
 */
namespace Vitrail.Battle;

/// <summary>Enters the battle that follows the current one, with the same entry source. Errors are logged.</summary>
public sealed class NextDungeonLogic
{
    public void Enter(MainCharacterData hero)
    {
        try
        {
            if (EnterDungeonLogic.RootContext is { } root)
                EnterNext(root.InjectionBinder, hero);
        }
        catch (Exception error)
        {
            DLog.LogError($"{error.Message}\n{error.StackTrace}");
        }
    }

    private static void EnterNext(InjectionBinder binder, MainCharacterData hero)
    {
        var current = binder.GetInstance<DungeonId>();
        var next =
            WorldMapUtils.GetNextDungeonCanUnlock(current, hero, binder.GetInstance<ConfigManager>())
            ?? throw new InvalidOperationException($"No dungeon follows {current}");
        // Uses the base entry logic, so the next battle loads DUNGEON_SCENE whatever scene the
        // current one ran in.
        new EnterDungeonLogic().Enter(next, hero, binder.GetInstance<GlobalData>().GetEnterDungeonFrom());
    }
}
