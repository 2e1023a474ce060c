/*
 * Builds the claim popup with the gift's item, its caption and the two buttons. The title text is
 * left empty because the view sets lb_title when it is shown. Element names equal the view's child
 * fields and must change with them.
 */
namespace Vitrail.Events;

[Template(AssetPaths.LOGIN_REWARD_VIEW)]
internal sealed class DailyLoginClaimRewardViewTemplate : ITemplate
{
    public SceneObject Build(string path) =>
        Kit.Popup(
                "DailyLoginClaimRewardView",
                "",
                Kit.Rose("window", 240).With(Kit.Item("itemView", 120)),
                Kit.Text("lb_value", TextLook.Question),
                Kit.Row(
                    "tableBtn",
                    Kit.Button("btn_Claim", "CLAIM", width: 200),
                    Kit.Button("btn_Claimx2", "DAILY_LOGIN_DOUBLE", Tone.Blue)
                        .Gap(6)
                        .With(Kit.Icon("sp_video", "video", 28))
                        .With(new VideoSign())
                )
            )
            .With(new DailyLoginClaimRewardView());
}
