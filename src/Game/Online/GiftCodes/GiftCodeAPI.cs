namespace Vitrail.Online;

public static class GiftCodeAPI
{
    private const string DefaultSalt = "cut-glass-and-lead-for-every-gift";

    /// <summary>The salt is the setting "giftcode_salt", which the server shares.</summary>
    public static string Sign(string code) =>
        Utils.MD5(code + (Service.Get<PlatformServices>()?.Settings.Find("giftcode_salt") ?? DefaultSalt));

    /// <summary>Replies with a list of rewards, or without data if the server knows none.</summary>
    public static ServerOrder ClaimNewGiftcode(MainCharacterData hero, string code) =>
        new(
            "claimNewGiftcode",
            new()
            {
                ["code"] = code,
                ["saveId"] = StaticDataRunTime.GetUserId(),
                ["characterGroupId"] = hero.groupId,
                ["sign"] = Sign(code),
            }
        )
        {
            goodsIn = ServerOrder.Reply,
            reason = AddReason.GiftCode,
        };
}
