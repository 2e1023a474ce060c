/*
 * Builds the mailbox window: a scrolling list that shares its container with the text for an empty
 * one, and below it the paging buttons, the page number and the claim-all button. The table starts
 * empty, as MailBoxTabDetailInfo fills it with rows at run time.
 */
namespace Vitrail.Online;

[Template(AssetPaths.MAIL_BOX_POPUP)]
internal sealed class MailBoxPopupTemplate : ITemplate
{
    /// <summary>
    /// MailBoxTabDetailInfo finds these parts by name through its [Child] fields.
    /// </summary>
    public SceneObject Build(string path) =>
        Kit.Popup(
                "MailBoxPopup",
                "MAILBOX",
                Kit.Column(
                        "listMailBoxContainer",
                        Kit.List("scrollView", Kit.Column("table").Gap(8)),
                        Kit.Text("lbEmptyMailBox", "NO_MORE_MAIL", TextLook.Question).Fill()
                    )
                    .Size(940, 430),
                Kit.Row(
                    Kit.IconButton("btnPrevious", "arrow-left"),
                    Kit.Text("lb_page", TextLook.Strong).Width(48),
                    Kit.IconButton("btnNext", "arrow-right"),
                    Kit.Spacer(),
                    Kit.Button("btnClaimAll", "CLAIM_ALL")
                )
            )
            .With(new MailBoxTabDetailInfo());
}
