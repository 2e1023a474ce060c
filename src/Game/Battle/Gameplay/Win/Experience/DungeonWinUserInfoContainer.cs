/*
 * Joins three battle statistics and the experience bar into one panel that is filled first and
 * revealed later. Prepare writes the texts, passes the levels on to the bar and conceals the
 * panel; Show reveals it and starts the bar. Prepare must therefore come first.
 */
namespace Vitrail.Battle;

/// <summary>The hero panel of a win: the battle's numbers and the experience bar.</summary>
public sealed class DungeonWinUserInfoContainer : Component
{
    [Child]
    private readonly Label lb_battleTime;

    [Child]
    private readonly Label lb_damageTaken;

    [Child]
    private readonly Label lb_soul;

    [Child]
    private readonly DungeonWinExpProgress expProgress;

    /// <summary>For templates.</summary>
    public static SceneObject Build(string name) =>
        Kit.Column(
                name,
                Kit.Row(
                        Stat("clock", "BATTLE_TIME", "lb_battleTime"),
                        Stat("heart", "DAMAGE_TAKEN", "lb_damageTaken"),
                        Stat("ruby-dust", "BATTLE_BLOOD", "lb_soul")
                    )
                    .Gap(6),
                DungeonWinExpProgress.Build("expProgress")
            )
            .Gap(8)
            .With(new DungeonWinUserInfoContainer());

    /// <summary>Fills the panel, which stays invisible until <see cref="Show"/>.</summary>
    public void Prepare(DungeonWinParameter parameter)
    {
        lb_battleTime.Text = TimeUtils.TimeToString(parameter.battleTime);
        lb_damageTaken.Text = parameter.HpLost.ToNumberQuantityFormat();
        lb_soul.Text = parameter.soulCollected.ToNumberQuantityFormat();
        expProgress.Prepare(parameter.levelBefore, parameter.levelAfter);
        // Concealed last, when the texts and the bar already hold their starting values, so Show
        // has only to reveal them.
        Owner.Conceal();
    }

    /// <summary>
    /// The callback goes straight to the experience bar: it runs at once if no experience was
    /// gained, otherwise when the bar has filled.
    /// </summary>
    public void Show(Action onFinish)
    {
        Owner.Reveal();
        expProgress.Show(onFinish);
    }

    /// <summary>
    /// The label argument becomes the name of the value's object, so it must equal the name of the
    /// child field that receives it, such as lb_soul.
    /// </summary>
    private static SceneObject Stat(string icon, string text, string label) =>
        Kit.Strip(
                "stat",
                Kit.Icon("sp_icon", icon, 30),
                Kit.Column(Kit.Text("lb_name", text, TextLook.Small), Kit.Text(label, TextLook.Strong)).Gap(0).Grow()
            )
            .Gap(8)
            .Grow();
}
