namespace Vitrail.Online;

public static class GiftCodeAPI
{
    private const string DefaultSalt = "cut-glass-and-lead-for-every-gift";

    /// <summary>The salt is the setting "giftcode_salt", which the server shares.</summary>
    public static string Sign(string code) =>
        Utils.MD5(code + (Service.Get<PlatformServices>()?.Settings.Find("giftcode_salt") ?? DefaultSalt));

    /// <summary>Replies with a list of rewards, or with "null" if the server knows none.</summary>
    public static Task<string> ClaimNewGiftcode(MainCharacterData hero, string code) =>
        ServerAPI.APISend(
            hero,
            new()
            {
                ["code"] = code,
                ["saveId"] = StaticDataRunTime.GetUserId(),
                ["characterGroupId"] = hero.groupId,
                ["sign"] = Sign(code),
            },
            "claimNewGiftcode",
            allowsNoData: true
        );
}
