namespace Vitrail.Battle;

public sealed class InitHUDCommand : Command
{
    public override void Execute()
    {
        InjectionBinder.BindValue(new HUDLogic());

        // The first fetch injects its members.
        InjectionBinder.GetInstance<HUDLogic>();
    }
}
