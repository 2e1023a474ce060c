/*
 * Drives the reveal as two chained tasks. Open prepares the cards and starts Reveal, which charges
 * the pack, bursts it, deals the cards and hands over to OpenAllRandomly, which turns them. Skip
 * stops whichever task is running and jumps to the placed and opened state. The card views report
 * back through Opened, which plays an effect, and Seen, which leads to Finished.
 */
namespace Vitrail.Economy;

/// <summary>Runs a reveal: the pack charges and bursts, its cards are dealt, and they turn one after the other.</summary>
public sealed class CardShopEffectLogic : Component
{
    /// <summary>
    /// The template builds this many card views, and Open shows no more rewards than there are
    /// views.
    /// </summary>
    public const int MaxCards = 10;

    private const int Columns = 5,
        CardGap = 24;

    /// <summary>Seconds from the start: the pack bursts, and the last of several cards has landed.</summary>
    private const float BurstTime = 40f / 30,
        DealtTime = 3;

    private const float FlightSeconds = 0.5f,
        SingleCardScale = 1.6f;

    /// <summary>Seconds before and after a card turns. Ordinary cards come faster and faster.</summary>
    private const float SpecialCardDelay = 0.7f,
        FirstCardDelay = 0.22f,
        DelayStep = 0.02f,
        MinCardDelay = 0.08f;

    [Child]
    private readonly List<ShopCardBoughtCardView> cards;

    [Child]
    private readonly SceneObject lights;

    /// <summary>
    /// The leading part of cards that is in use for the current reveal.
    /// </summary>
    private List<ShopCardBoughtCardView> dealt = [];
    /// <summary>
    /// Holds Reveal first and OpenAllRandomly later, so Skip and Clear stop the right one.
    /// </summary>
    private TaskHandle? sequence;
    private Rarity best;

    /// <summary>Raised once for each reveal, when its last card has been seen: an impatient press must not close what it turns.</summary>
    public event Action? Finished;

    public event Action? SpecialCardOpened;

    public bool AreCardsPlaced { get; private set; }

    /// <summary>
    /// Also true before the first Open, when nothing has been dealt.
    /// </summary>
    public bool AreCardsSeen => dealt.TrueForAll(card => card.IsSeen);

    private bool IsSingle => dealt.Count == 1;
    private CardBundleView Bundle => Get<CardBundleView>()!;

    /// <summary>
    /// Needs at least one reward, since Max throws on an empty list.
    /// </summary>
    public void Open(List<AbsRewardLogic> rewards)
    {
        Clear();
        dealt = [.. cards.Take(rewards.Count)];
        foreach (var (card, reward) in dealt.Zip(rewards))
            card.Show(reward);
        // Only valid after Show, which sets the rarity of a card.
        best = dealt.Max(card => card.Rarity);
        SoundManager.instance.PlaySfx(IsSingle ? Sfx.CardShopOpenSingle : Sfx.CardShopOpenBundle);
        Bundle.Show(IsSingle);
        sequence = Tasks.Run(Reveal(), owner: this);
    }

    public void Skip()
    {
        // Once the last card has been turned, a further press has nothing to do.
        if (dealt.TrueForAll(card => card.HasOpen))
            return;
        // Stopped first, or the task would go on moving and turning cards after the jump.
        sequence?.Stop();
        SoundManager.instance.StopSfx();
        // Burst and PlaceCards may have run already; repeating them leads to the same end state.
        Bundle.Burst(best);
        PlaceCards();
        // Cards that are already open ignore this, and forSkip mutes the single sounds in favour
        // of the one below.
        foreach (var card in dealt)
            card.Open(forSkip: true);
        SoundManager.instance.PlaySfx(IsSingle ? Sfx.CardShopSkipx1 : Sfx.CardShopSkipx10);
    }

    public void Clear()
    {
        sequence?.Stop();
        AreCardsPlaced = false;
        // Goes through the whole pool, as the reveal before may have used more cards than the next
        // one.
        foreach (var card in cards)
            card.Owner.Active = false;
        // The copy keeps the loop independent of Children while lights are destroyed.
        foreach (var light in lights.Children.ToArray())
            light.DestroyNow();
    }

    protected override void OnCreated()
    {
        foreach (var card in cards)
        {
            card.Opened += () => OnOpenCard(card);
            card.Seen += OnSeeCard;
        }
    }

    private static EffectType EffectOf(Rarity rarity) =>
        rarity switch
        {
            >= Rarity.Ultimate => EffectType.CardShopSingleCardUltimate,
            Rarity.Legendary => EffectType.CardShopSingleCardLegendary,
            Rarity.Rare => EffectType.CardShopSingleCardRare,
            Rarity.Magic => EffectType.CardShopSingleCardMagic,
            Rarity.Uncommon => EffectType.CardShopSingleCardUncommon,
            _ => EffectType.CardShopSingleCardNormal,
        };

    private IEnumerator<Wait> Reveal()
    {
        PlayEffect(EffectType.CardShopBundle, Vector3.Zero, 1);
        // Runs on through both loops, so dealing begins where charging ended.
        var time = 0f;
        for (; time < BurstTime; time += Clock.Delta)
        {
            Bundle.Charge(time / BurstTime, best);
            yield return Wait.Frame;
        }
        Bundle.Burst(best);
        PlayEffect(EffectType.CardShopCardPack, Vector3.Zero, 1);
        // A single card stays in the middle and skips the dealing.
        for (; !IsSingle && time < DealtTime; time += Clock.Delta)
        {
            Deal(time - BurstTime);
            yield return Wait.Frame;
        }
        PlaceCards();
        // Replaces the handle of this task, which is about to end, so that Skip can stop the
        // turning.
        sequence = Tasks.Run(OpenAllRandomly(), owner: this);
    }

    private IEnumerator<Wait> OpenAllRandomly()
    {
        // A copy, so shuffling leaves the places in dealt alone. The first card keeps its lead.
        var order = dealt[1..];
        order.Shuffle();
        order.Insert(0, dealt[0]);
        // The filter is evaluated as the loop advances, so a card that the player has turned
        // meanwhile is passed over without a delay.
        foreach (var (i, card) in order.Index().Where(entry => !entry.Item.HasOpen))
        {
            // Ordinary cards wait 0.22 s at index 0, 0.12 s at index 5 and the minimum of 0.08 s
            // from index 7.
            var delay = card.IsSpecial ? SpecialCardDelay : MathF.Max(MinCardDelay, FirstCardDelay - DelayStep * i);
            if (card.IsSpecial)
                card.Tremble(delay);
            yield return Wait.Seconds(delay);
            card.Open(forSkip: false);
            yield return Wait.Seconds(delay);
        }
    }

    /// <summary>The cards leave the middle one after the other, the top one first.</summary>
    private void Deal(float seconds)
    {
        // Ten cards start about 0.117 s apart: index 9 leaves at once, index 0 after 1.05 s, and
        // it lands at 1.55 s, within the 1.67 s available.
        var interval = (DealtTime - BurstTime - FlightSeconds) / dealt.Count;
        for (var i = 0; i < dealt.Count; i++)
            Move(i, Math.Clamp((seconds - (dealt.Count - 1 - i) * interval) / FlightSeconds, 0, 1));
    }

    private void PlaceCards()
    {
        AreCardsPlaced = true;
        for (var i = 0; i < dealt.Count; i++)
        {
            Move(i, 1);
            dealt[i].Place();
        }
    }

    private void Move(int index, float progress)
    {
        // A card starts in the middle at 1.6 times its size and shrinks to 1 on the way; a single
        // card keeps 1.6. The tilt is 0 at both ends and peaks at 20 degrees.
        var (card, eased) = (dealt[index], Easing.EaseOutCubic.Evaluate(progress));
        card.Owner.Active = true;
        card.Transform.LocalPosition = PlaceOf(index) * eased;
        card.Transform.LocalEuler = new(0, 0, MathF.Sin(eased * MathF.PI) * 20);
        card.Transform.LocalScale = Vector3.One * (IsSingle ? SingleCardScale : float.Lerp(SingleCardScale, 1, eased));
    }

    /// <summary>
    /// Two centred rows of five: index 0 lies at (-360, 122) and index 7 at (0, -122). The integer
    /// division yields the row.
    /// </summary>
    private Vector3 PlaceOf(int index) =>
        IsSingle
            ? Vector3.Zero
            : new(
                (index % Columns - (Columns - 1) / 2f) * (CardKit.CardWidth + CardGap),
                (0.5f - index / Columns) * (CardKit.CardHeight + CardGap)
            );

    private void OnOpenCard(ShopCardBoughtCardView card)
    {
        PlayEffect(EffectOf(card.Rarity), card.Transform.LocalPosition, card.Transform.LocalScale.X);
        if (card.IsSpecial)
            SpecialCardOpened?.Invoke();
    }

    private void OnSeeCard()
    {
        // A card raises Seen once per reveal, so only the last one passes this test.
        if (AreCardsSeen)
            Finished?.Invoke();
    }

    private void PlayEffect(EffectType type, Vector3 position, float scale)
    {
        // Without an effect instance the reveal simply goes on.
        if (type.Instantiate(lights, 0, updateRenderqueue: true) is not { } effect)
            return;
        effect.Transform.LocalPosition = position;
        // Multiplied, to keep the scale the effect came with.
        effect.Transform.LocalScale *= scale;
        effect.PlayFx();
    }
}
