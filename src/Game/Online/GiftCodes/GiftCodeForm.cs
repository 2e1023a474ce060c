namespace Vitrail.Online;

/// <summary>What the gift-code popup and the tab of the settings both show.</summary>
internal static class GiftCodeForm
{
    private const int MaxCodeLength = 24;

    public static SceneObject Build(string name) =>
        Kit.Column(
                name,
                Kit.Icon("sp_gift", "gift", 96),
                Kit.Text("lb_desc", "GIFT_CODE_DESC"),
                Kit.TextInput("input", "GIFT_CODE", width: 420, limit: MaxCodeLength),
                Kit.Button("btn_claim", "CLAIM")
            )
            .Gap(16);
}
