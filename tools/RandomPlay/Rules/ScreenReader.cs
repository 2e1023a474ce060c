using System.Globalization;
using System.Text.RegularExpressions;

namespace Vitrail.RandomPlay;

/// <summary>Reads what the player can read.</summary>
internal static partial class ScreenReader
{
    /// <summary>Templates name these pictures, while screens take a reward's icon.</summary>
    private static readonly Dictionary<string, CountedReward> IconsOfTemplates = new()
    {
        ["sapphire"] = CountedReward.Soul,
        ["ruby-dust"] = CountedReward.Blood,
        ["lantern"] = CountedReward.StaminaKey,
    };

    private static readonly string[] AtlasesOfThings =
    [
        AtlasNames.SHOP_ICON,
        AtlasNames.EQUIPMENT_ICON,
        AtlasNames.PET_ICON,
        AtlasNames.COSTUME_ICON,
    ];

    public static SceneObject ScreenOf(SceneObject control) => control.GetInParents<AbsPopup>()?.Owner ?? control.Root;

    /// <summary>Whole numbers in texts, with or without separators. The rewards of a battle count before they have all appeared.</summary>
    public static IEnumerable<long> NumbersIn(SceneObject screen) =>
        screen.GetAllInChildren<Label>(includeInactive: screen.GetInChildren<DungeonWinRewardContainer>() != null).SelectMany(NumbersOn);

    /// <summary>What stands beside a button: the things in its row. Empty if it acts on a whole list.</summary>
    public static IReadOnlyList<(string Icon, long Amount)> ThingsBeside(SceneObject button)
    {
        const int mostInRow = 4;
        for (var row = button; row != null && row.Get<AbsPopup>() == null; row = row.Parent)
        {
            if (ThingsIn(row).ToList() is { Count: > 0 } things)
                return things.Count <= mostInRow ? things : [];
            // Such as a chest among others: what stands beyond them belongs to none.
            if (row.Parent?.Children.Count(other => StemOf(other) == StemOf(row)) > 1)
                break;
        }
        return [];

        static string StemOf(SceneObject row) => row.Name.TrimEnd([.. "0123456789"]);
    }

    /// <summary>The things on display that a hero can own, each with its quantity.</summary>
    public static IEnumerable<(string Icon, long Amount)> ThingsIn(SceneObject screen) =>
        from view in screen.GetAllInChildren<ItemView>()
        let icon = view.sp_icon
        where Holdings.IsCurrency(icon.SpriteName) || AtlasesOfThings.Contains(icon.Atlas?.Name)
        select (icon.SpriteName, NumbersOn(view.lb_quantity).FirstOrDefault(1));

    /// <summary>A drawn card counts as soon as it begins to turn.</summary>
    public static IEnumerable<string> IconsIn(SceneObject screen) =>
        screen
            .GetAllInChildren<ShopCardBoughtCardView>()
            .Where(card => card.HasOpen)
            .SelectMany(card => card.Owner.GetAllInChildren<Sprite>(includeInactive: true))
            .Concat(screen.GetAllInChildren<Sprite>())
            .Select(sprite => IconsOfTemplates.GetValueOrDefault(sprite.SpriteName)?.Icon ?? sprite.SpriteName);

    /// <summary>The price that a button shows, if it costs something that is counted. Neither a reward on it nor a balance is one.</summary>
    public static (string Icon, long Amount)? PriceOn(SceneObject button) =>
        (
            from sprite in button.GetAllInChildren<Sprite>()
            where sprite.Owner.GetInParents<ItemView>() == null && sprite.Owner.GetInParents<TicketView>() == null
            let icon = IconsOfTemplates.GetValueOrDefault(sprite.SpriteName)?.Icon ?? sprite.SpriteName
            where Holdings.Currencies.Any(kind => kind.Icon == icon)
            from label in sprite.Owner.Parent!.GetAllInChildren<Label>()
            from number in NumbersOn(label)
            select ((string, long)?)(icon, number)
        ).FirstOrDefault();

    /// <summary>Of a running count at once what it ends with.</summary>
    private static IEnumerable<long> NumbersOn(Label label)
    {
        if (label.Get<TweenValue>() is { IsPlaying: true } count)
            count.Sample(1);
        return NumbersIn(label.Text);
    }

    private static IEnumerable<long> NumbersIn(string text) =>
        Digits()
            .Matches(Separators().Replace(text, ""))
            .Select(match => long.TryParse(match.Value, CultureInfo.InvariantCulture, out var number) ? number : 0);

    [GeneratedRegex(@"(?<=\d)[.,\u00a0](?=\d{3}(?!\d))")]
    private static partial Regex Separators();

    [GeneratedRegex(@"\d+")]
    private static partial Regex Digits();
}
