namespace Vitrail.Lobby;

/// <summary>Lets the player choose how many to buy or sell. Templates get one from <c>Kit.AmountPicker</c>.</summary>
public sealed class CurrencyModifierContainer : Component
{
    [Child]
    private readonly Label lb_currentValue;

    [Child]
    private readonly Slider scrollBar;

    [Child]
    private readonly SceneObject btn_plus;

    [Child]
    private readonly SceneObject btn_minus;

    private Action<int>? changeValue;

    public int CurrentValue { get; private set; }
    public int MaxValue { get; private set; }

    public void ListenerOnChangeValue(Action<int> listener) => changeValue += listener;

    /// <summary>For a window that opens. The slider would take the confirm key as a press at its middle.</summary>
    public void EnterFocus() => Focus.Enter(btn_plus);

    /// <summary>Calls the listeners, even if the amount stays the same.</summary>
    public void Init(int startValue, int maxValue)
    {
        MaxValue = Math.Max(0, maxValue);
        SetValue(Math.Clamp(startValue, 0, MaxValue));
    }

    /// <summary>Ignores a value below 0 or above the maximum.</summary>
    public void SetValue(int value)
    {
        if (value < 0 || value > MaxValue)
            return;
        scrollBar.Changed -= OnSlide;
        scrollBar.Value = MaxValue == 0 ? 0 : (float)value / MaxValue;
        scrollBar.Changed += OnSlide;
        Apply(value);
    }

    protected override void OnCreated()
    {
        scrollBar.Changed.Set(OnSlide);
        HoldAndClickDetector.Get(btn_plus).Clicked += () => SetValue(CurrentValue + 1);
        HoldAndClickDetector.Get(btn_minus).Clicked += Decrease;
    }

    /// <summary>Stops at 1; only the slider reaches 0.</summary>
    private void Decrease()
    {
        if (CurrentValue > 1)
            SetValue(CurrentValue - 1);
    }

    private void OnSlide(float share) => Apply(Math.Min(MaxValue, (int)MathF.Round(share * MaxValue, MidpointRounding.AwayFromZero)));

    private void Apply(int value)
    {
        CurrentValue = value;
        lb_currentValue.Text = $"{value}";
        changeValue?.Invoke(value);
    }
}
