namespace Vitrail.Backend;

/// <summary>A kind of mail in the file "Mail".</summary>
public sealed record Letter
{
    public const string Welcome = nameof(Welcome),
        LocalPost = nameof(LocalPost),
        Festival = nameof(Festival),
        Event = nameof(Event),
        Season = nameof(Season);

    public static Dictionary<string, Letter> All => BackendContent.Load<Dictionary<string, Letter>>("Mail");

    /// <summary>A text key.</summary>
    public string Title { get; init; } = "";

    /// <summary>A text key; "{0}" stands for the gift codes.</summary>
    public string Message { get; init; } = "";

    /// <summary>See <see cref="MailBoxItemData.type"/>.</summary>
    public int Type { get; init; }
    public MailBoxRewardData[] Rewards { get; init; } = [];
}
