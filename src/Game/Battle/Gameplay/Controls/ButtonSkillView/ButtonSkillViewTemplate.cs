namespace Vitrail.Battle;

[Template(AssetPaths.BUTTON_SKILL_VIEW)]
internal sealed class ButtonSkillViewTemplate : ITemplate
{
    private const int Size = 72;
    private const int MaxPips = 5;

    public SceneObject Build(string path) => Create(Kit.BattleButton(nameof(ButtonSkillView), "star", "", Tone.Violet, Size), Size);

    /// <summary>Turns a battle button into a skill button. Its icon stands in for a skill that has none.</summary>
    /// <param name="highlight">"highlightVfx"; by default a faint light.</param>
    public static SceneObject Create(SceneObject button, int size, SceneObject? highlight = null)
    {
        var pips = Kit.Row("pips", Enumerable.Range(0, MaxPips).Select(i => Kit.Pip($"pip{i}"))).Gap(1);
        return button
            .With(new ButtonSkillView(iconSize: size * 5 / 8))
            .With(
                Kit.Group("wgCharge").At(0, size / 2f).With(new SkillChargeView()).With(pips).Hidden(),
                Kit.Text("lb_charge", TextLook.Heading).At(size * 0.36f, size * 0.32f),
                (highlight ?? Kit.Halo("highlightVfx", size)).Hidden()
            );
    }
}
