namespace Vitrail.Economy;

/// <summary>One card of a reveal. A special card glows in the colour of its rarity even while it is closed.</summary>
public sealed class ShopCardBoughtCardView : Component
{
    private const float FlipSeconds = 0.3f;

    /// <summary>Only this long after the turn began has the player read the face; sooner, quick presses must not take it away.</summary>
    private const float LookSeconds = 1;

    [Child]
    private readonly SceneObject body;

    [Child]
    private readonly Shape glow;

    [Child]
    private readonly SceneObject back;

    [Child]
    private readonly ItemInfo3DCoreView face;

    private float secondsOpen;

    /// <summary>Raised when the card begins to turn.</summary>
    public event Action? Opened;

    public event Action? Seen;

    public Rarity Rarity { get; private set; }
    public bool HasOpen { get; private set; }
    public bool IsSeen => secondsOpen >= LookSeconds;
    public bool IsSpecial => Rarity > Rarity.Magic;

    /// <summary>Closed; it ignores clicks until <see cref="Place"/>.</summary>
    public void Show(AbsRewardLogic reward)
    {
        (Rarity, HasOpen, secondsOpen) = (reward.Rarity(), false, 0);
        Get<Button>()!.CanBePressed = false;
        face.Show(reward);
        glow.Form = new GlowForm(Look.Rarity((int)Rarity));
        glow.Owner.Active = IsSpecial;
        ShowTurn(0);
    }

    public void Place() => Get<Button>()!.CanBePressed = true;

    /// <summary>Announces that a special card is next.</summary>
    public void Tremble(float seconds) => TweenShake.Begin(body, seconds, strength: (int)Rarity, shakes: 16);

    public void Open(bool forSkip)
    {
        if (HasOpen)
            return;
        HasOpen = true;
        Opened?.Invoke();
        if (!forSkip)
            SoundManager.instance.PlaySfx(IsSpecial ? Sfx.CardShopRevealRareCard : Sfx.CardShopRevealCard);
    }

    protected override void OnCreated() => Get<Button>()!.Clicked += OnClick;

    protected override void OnFrame()
    {
        if (!HasOpen || IsSeen)
            return;
        secondsOpen += Clock.Delta;
        ShowTurn(MathF.Min(1, secondsOpen / FlipSeconds));
        if (IsSeen)
            Seen?.Invoke();
    }

    private void OnClick()
    {
        if (IsSeen)
            face.ViewDetail();
        Open(forSkip: false);
    }

    private void ShowTurn(float progress)
    {
        var lift = 1 + MathF.Sin(progress * MathF.PI) * (IsSpecial ? 0.35f : 0.12f);
        body.Transform.LocalScale = new(MathF.Abs(MathF.Cos(progress * MathF.PI)) * lift, lift, 1);
        back.Active = progress < 0.5f;
        face.Owner.Active = !back.Active;
    }
}
