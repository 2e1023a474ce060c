namespace Vitrail.Economy;

/// <param name="AttributionRate">Its weight in the draw.</param>
public sealed record Card(int Id, int AttributionRate, object? value = null);

public static class CardPicker
{
    /// <summary>Draws by weight without replacement. Returns fewer cards when those of positive weight run out.</summary>
    public static List<Card> PickMultipleCards(List<Card> cards, int count, RandomSource? random = null)
    {
        var remaining = cards.FindAll(card => card.AttributionRate > 0);
        List<Card> drawn = [];
        while (drawn.Count < count && remaining.Count > 0)
        {
            drawn.Add(remaining.DrawByRate(card => card.AttributionRate, random));
            remaining.Remove(drawn[^1]);
        }
        return drawn;
    }
}
