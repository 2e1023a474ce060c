namespace Vitrail.Lobby;

/// <summary>A red dot that doesn't poll: it is tested each time it becomes active.</summary>
public abstract class AbsOnShowIconNotify : AbsHeroIconNotify
{
    protected override void OnActivated() => this.WaitUntilFinshRegister(CheckIconNotify);

    protected override void OnFrame() { }
}
