namespace Vitrail.Lobby;

/// <summary>A ring around the movement controls, and an arrow that shows the way.</summary>
[Template(Path)]
internal sealed class JoystickHintTemplate : ITemplate
{
    public const string Path = "UIPrefabs/Tutorials/Circle_Joystick";

    private const int Width = 256,
        Height = 124,
        ArrowSize = 48;

    public SceneObject Build(string path) =>
        Kit.Group("Circle_Joystick", Width, Height)
            .With(new AutoHideView())
            .With(
                Kit.HighlightRing("ring", ShapePointType.CIRCLE).Fill(),
                Kit.BobbingArrow("way", "arrow-right", ArrowSize, new(-12, 0)).Dock(Pivot.Right, -ArrowSize)
            );
}
