namespace Vitrail.Lobby;

/// <summary>Hands the requesting screen to a tutorial.</summary>
public interface ITutorialShapePoint
{
    View? View { get; }
}

/// <summary>Used by popups and the battle controls.</summary>
public sealed record CircleTutorialShapePoint(View? View) : ITutorialShapePoint;

/// <summary>Used by the lobby.</summary>
public sealed record RhombusTutorialShapePoint(View? View) : ITutorialShapePoint;
