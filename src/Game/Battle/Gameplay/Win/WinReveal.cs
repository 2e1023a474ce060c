namespace Vitrail.Battle;

/// <summary>Lets the parts of a win popup appear in turn without moving the layout.</summary>
internal static class WinReveal
{
    private const float FadeSeconds = 0.25f;

    /// <summary>Invisible, but it keeps its room.</summary>
    public static void Conceal(this SceneObject piece) => piece.Get<Widget>()!.Alpha = 0;

    public static void Reveal(this SceneObject piece) => TweenAlpha.Begin(piece, FadeSeconds, 1);

    /// <param name="depth">Among the widgets of the anchor's panel.</param>
    public static void PlayInPanel(this EffectType type, SceneObject anchor, int depth)
    {
        if (type.Instantiate(anchor, 0, updateRenderqueue: false) is not { } effect)
            return;
        InPanel.Attach(effect, depth: depth);
        effect.PlayFx();
    }
}
