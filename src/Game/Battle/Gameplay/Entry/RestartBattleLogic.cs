namespace Vitrail.Battle;

/// <summary>Starts the running battle again, even while it is paused.</summary>
public sealed class RestartBattleLogic(LogicInterface logicInterface)
{
    public void Invoke()
    {
        Clock.Scale = 1;
        logicInterface.DoRestart();
    }
}
