/*
 * Lets the player type or roll a display name and hands the result to a callback. OnShowPopup
 * takes the callback and the limits text and proposes a first name, the dice proposes another, and
 * Confirm validates whatever the input then holds. The popup itself stores no name in the hero;
 * that is up to the receiver of the callback.
 */
namespace Vitrail.Lobby;

/// <summary>Asks for the name that other players see. Closing it chooses none.</summary>
public sealed class ChangeDisplayNamePopup : AbsPopup<ShowChangeDisplayNameParameter>
{
    /// <summary>
    /// Both limits are inclusive. They feed the check, the rule text and the error text, and the
    /// template caps the input with MaxLength.
    /// </summary>
    public const int MinLength = 3,
        MaxLength = 12;

    [Child]
    private readonly TextInput input;

    [Child]
    private readonly Button btn_confirm;

    [Child]
    private readonly Button btn_dice;

    [Child]
    private readonly Button btn_close;

    [Child]
    private readonly Label lb_rule;

    /// <summary>
    /// Set each time the popup is shown and called only by Confirm.
    /// </summary>
    private Action<string> onChosen;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    protected override bool EnableBack => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
        btn_dice.Clicked += RandomName;
        btn_confirm.Clicked += Confirm;
    }

    protected override void OnShowPopup(ShowChangeDisplayNameParameter parameter)
    {
        onChosen = parameter.OnHide;
        btn_close.Owner.Active = parameter.AllowHide;
        lb_rule.Text = WithLimits("CHANGE_DISPLAYNAME_LENGHT_FORMAT");
        RandomName();
        Focus.Enter(btn_confirm.Owner);
    }

    private static string WithLimits(string key) => string.Format(LocalizationText.GetString(key), MinLength, MaxLength);

    /// <summary>Null for a valid name. Brackets would be read as markup by every label that shows it.</summary>
    private static string? FaultOf(string name)
    {
        // Length is checked first, so a name with both faults reports only its length.
        if (name.Length is < MinLength or > MaxLength)
            return WithLimits("NAME_LENGHT_INVALID_FORMAT");
        return name.Any(letter => char.IsControl(letter) || letter is '[' or ']')
            ? LocalizationText.GetString("NAME_INVALID_CHARACTERS")
            : null;
    }

    private void RandomName()
    {
        var names = ConfigManager.GetConfig<RandomDisplayNameConfig>().GetFirstNames();
        // Without configured names the input keeps its text.
        if (names.Count > 0)
            input.Propose($"{names[SharedRandom.Range(0, names.Count)].firstName}{SharedRandom.Range(1, 100)}");
    }

    private void Confirm()
    {
        // Trimmed before the check: " Al " becomes "Al", has 2 letters and is refused.
        var name = input.Text.Trim();
        if (FaultOf(name) is { } fault)
        {
            ShowTooltipPopupSignal.Dispatch(new(fault));
            return;
        }

        // Hides first, so that anything the callback opens comes after this popup was told to
        // close.
        Hide();
        onChosen(name);
    }
}
