namespace Vitrail;

/// <summary>
/// The layers by which cameras draw things and queries meet them. The cameras of places leave out all that begin with "UI_".
/// </summary>
public static class GameLayers
{
    public const int Default = 0;

    /// <summary>Must be layer 15, the number by which <see cref="Foundation.ParticleRotation"/> moves effects to it.</summary>
    private const string Effect = "Effect";

    /// <summary>The interface cameras, lowest first; each draws over the one before.</summary>
    public static readonly string[] Interface = ["UI_1", "UI_2", "UI_3", "UI_4", "UI_5"];

    /// <summary>A story's own: its scene, and its subtitles and skip button.</summary>
    public const string StoryPicture = "UI_StoryPicture",
        Story = "UI_Story";

    /// <summary>The loading screen's own: its pictures, and its widgets, while the next scene is already being set up.</summary>
    public const string LoadingPicture = "UI_LoadingPicture",
        Loading = "UI_Loading";

    /// <summary>Above everything during a scene transition.</summary>
    public const string Curtain = "UI_Curtain";

    private static readonly string[] World =
    [
        "Default",
        "CreatureEntity",
        "ProjectileEntity",
        "HardBlock",
        "SoftBlock",
        "Gate",
        "TempCast",
        "CharA",
        "CharB",
    ];

    public static void Define()
    {
        var index = 0;
        foreach (var name in World.Concat(Interface).Concat([LoadingPicture, Effect, Loading, Curtain, StoryPicture, Story]))
            Layers.Define(index++, name);
    }
}
