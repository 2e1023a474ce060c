/*
 * Builds the row that MailBoxItemView drives: title and message, reward slots, and a column with
 * the countdown, the claim button and the claimed mark. Button and mark are both built, and
 * ShowClaimStatus leaves at most one of them active.
 */
namespace Vitrail.Online;

[Template(AssetPaths.MAIL_BOX_ITEM_VIEW)]
internal sealed class MailBoxItemViewTemplate : ITemplate
{
    /// <summary>
    /// The names are those of the view's [Child] fields, except sp_claimed, which the field mask
    /// asks for in its attribute.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Strip(
                "MailBoxItemView",
                Kit.Icon("sp_mail", "mail", 52),
                Kit.Column(Kit.Text("lbName", TextLook.Heading).Align(Pivot.Left), Kit.Text("lb_Message").Align(Pivot.Left)).Gap(4).Grow(),
                Kit.Items("listItemView", MailBoxItemData.MaxRewards, 60),
                Kit.Column(
                        Kit.Countdown("timer", label: "lb_Time"),
                        Kit.Button("btnClaim", "CLAIM", height: 44).Stretch(),
                        Kit.Icon("sp_claimed", "check", 44)
                    )
                    .Gap(6)
                    .Width(170)
            )
            .Padding(16, 12)
            .Gap(16)
            .With(new MailBoxItemView());
}
