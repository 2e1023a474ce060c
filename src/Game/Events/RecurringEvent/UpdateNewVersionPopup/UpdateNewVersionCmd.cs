namespace Vitrail.Events;

/// <summary>Opens the game's page in the browser.</summary>
public sealed class UpdateNewVersionSignal : Signal;

public sealed class UpdateNewVersionCmd : Command
{
    public override void Execute() => Application.OpenLink(Utils.AppUrl());
}
