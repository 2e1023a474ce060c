/*
 * Lays out the trial popup, the card of one trial and the small tag on a doubled reward, chosen by
 * asset path. Popup leaves trialChooseContainer empty, and NewBossModeTrialPopup fills it with
 * cards. The node names match the Child fields of the attached views, so a name must be changed in
 * both places.
 */
namespace Vitrail.Modes;

[Template(AssetPaths.NEW_BOSS_MODE_TRIAL_POPUP)]
[Template(AssetPaths.NEW_BOSS_MODE_TRIAL_ITEM_VIEW)]
[Template(AssetPaths.NEW_BOSS_MODE_TAG_REWARD_MULTIPLY)]
internal sealed class NewBossModeTrialPopupTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        path switch
        {
            AssetPaths.NEW_BOSS_MODE_TRIAL_ITEM_VIEW => Card(),
            AssetPaths.NEW_BOSS_MODE_TAG_REWARD_MULTIPLY => Doubled("tagMultiply", TextLook.Value, 36, 24).Dock(Pivot.TopRight, -6, -6),
            _ => Popup(),
        };

    private static SceneObject Popup() =>
        Kit.Page(
                "NewBossModeTrialPopup",
                Kit.ResourceBar("BOSS_MODE"),
                Kit.Column(
                    Kit.Row(Kit.Text("lbChoose", "BOSS_TRIAL_CHOOSE", TextLook.Title), Kit.IconButton("btnTooltip", "question")),
                    Kit.Row("trialChooseContainer").Gap(Look.Margin)
                )
            )
            .With(new NewBossModeTrialPopup());

    /// <summary>
    /// The picture is only a first value, which Show of the card replaces with that of its trial.
    /// The double mark is docked to the corner of the whole card.
    /// </summary>
    private static SceneObject Card() =>
        Kit.Frame(
                "NewBossModeTrialItemView",
                Kit.Text("lbName", TextLook.Heading),
                new SceneObject("spBigImage", new Sprite(AtlasNames.ATLAS_ELEMENT, "boss_trial_atk", 320)),
                TrialRewardsView.Build("tableReward"),
                Kit.Button("btnGo", "GO", height: 56).Stretch(),
                Doubled("spX2Big", TextLook.Title, 72, 48).Dock(Pivot.TopRight, 22, 60)
            )
            .Width(372)
            .With(new NewBossModeTrialItemView());

    /// <summary>
    /// Serves two sizes: 36 by 24 for the tag on a single reward, 72 by 48 for the mark on a card.
    /// </summary>
    private static SceneObject Doubled(string name, TextLook look, int width, int height) =>
        Kit.Container(name, new GlassForm(Look.Of(Tone.Red), 8), new RowFlow(), [Kit.Text("lb_factor", "×2", look)]).Size(width, height);
}
