namespace Vitrail.Battle;

/// <summary>Loads the battle screen, the map's banner and the combo counter.</summary>
public sealed class InitBattleInterfaceLogic
{
    // NotBuilt.Yet(): loads nothing.
    public void Invoke(Action onFinish) => onFinish();
}
