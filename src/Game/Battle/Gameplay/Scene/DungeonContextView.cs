/*
 * Starts the battle's context when the component starts; the duel's view changes only which
 * context is created.
 */
namespace Vitrail.Battle;

public class DungeonContextView : ContextView
{
    protected override void OnStarted() => InitThenStartContext();

    protected virtual void InitThenStartContext() => Start(new DungeonContext(this));
}

public sealed class PvpContextView : DungeonContextView
{
    protected override void InitThenStartContext() => Start(new PvpContext(this));
}
