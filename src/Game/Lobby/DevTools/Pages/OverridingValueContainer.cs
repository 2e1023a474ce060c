/*
 * Edits the developers' overrides for free casting, hit points and damage. Each row is built with
 * its own preference keys and does its own loading and saving; the page calls Init on the rows
 * when shown and Save when btnSave is clicked, then reports one result for all of them.
 */
namespace Vitrail.Lobby;

public sealed class OverridingValueContainer : AbsDevToolPage
{
    [Child]
    private readonly List<OverridingValueItemView> table;

    [Child]
    private readonly Button btnSave;

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    /// <summary>
    /// Free casting has a single key, while the other two rows take a second one for their value.
    /// </summary>
    public static SceneObject Build(string name) =>
        Layout(
                name,
                [
                    Kit.Column(
                        "table",
                        OverridingValueItemView.Build("freeCastSkillView", "Free Cast Skill", PlayerPrefsX.FREE_CAST_SKILL_CONFIG),
                        OverridingValueItemView.Build(
                            "hpView",
                            "Override HP",
                            PlayerPrefsX.OVERRIDE_HP_CONFIG,
                            PlayerPrefsX.OVERRIDE_HP_CONFIG_VALUE
                        ),
                        OverridingValueItemView.Build(
                            "damageView",
                            "Override Damage",
                            PlayerPrefsX.OVERRIDE_DAMAGE_CONFIG,
                            PlayerPrefsX.OVERRIDE_DAMAGE_CONFIG_VALUE
                        )
                    ),
                ],
                DeveloperScreenTemplate.Say(Kit.Button("btnSave", ""), "Save")
            )
            .With(new OverridingValueContainer());

    public override void Show(Action onClose)
    {
        base.Show(onClose);
        // Repeated at each opening, not just at creation, so the rows are set up anew every time.
        table.ForEach(row => row.Init());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnSave.Clicked += Save;
    }

    private void Save()
    {
        // Count visits every row and does not stop at a failure, so the remaining rows still get
        // their Save call. If one of three rows fails, saved is 2 and the tooltip reports the
        // invalid value.
        var saved = table.Count(row => row.Save());
        ShowTooltipPopupSignal.Dispatch(new(saved == table.Count ? "Set Successfully" : "A value is not an integer"));
    }
}
