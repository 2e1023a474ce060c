/*
 * Edits one line of text from the keyboard and the clipboard. A click or StartTyping makes one
 * input the focused one, and only that one reads the keys in OnFrame. Typing, pasting and deleting
 * end in Replace, while code goes through Text; both move the caret, refresh the children with
 * Show and then raise Changed. Enter or the gamepad's south button gives up the focus and raises
 * Submitted.
 */
namespace Vitrail.Engine;

/// <summary>What may be typed.</summary>
public enum TextInputFilter
{
    Any,
    Digits,
    LettersAndDigits,
}

/// <summary>
/// A line that the player types into. Its children: the label "text", the label "hint" while it is empty, "caret" while it listens.
/// </summary>
public sealed class TextInput : Component
{
    private const float RepeatAfter = 0.4f,
        RepeatEvery = 0.04f;

    private static readonly RunState<TextInput?> Current = new(() => null);

    [Child("text")]
    public Label label = null!;

    [Child]
    public Label? hint;

    [Child]
    public SceneObject? caret;

    private string text = "";
    /// <summary>
    /// The caret's index in the text, from 0 to text.Length; Remove and Insert throw outside that
    /// range.
    /// </summary>
    private int at;
    /// <summary>
    /// One countdown for all repeating keys; a new press of any of them restarts it.
    /// </summary>
    private float repeatIn;
    private bool isProposal;

    /// <summary>The input that has the keyboard focus.</summary>
    public static TextInput? Focused => Current.Value is { IsActive: true } focused ? focused : null;

    /// <summary>0 for any number.</summary>
    public int CharacterLimit { get; set; }

    /// <summary>
    /// Checked only for typed and pasted letters; a text set by code is cut to the limit but not
    /// filtered.
    /// </summary>
    public TextInputFilter Allowed { get; set; }

    /// <summary>Raised for every new text, typed or set.</summary>
    public Listeners<string> Changed { get; set; } = new();

    /// <summary>The player pressed Enter.</summary>
    public Listeners<string> Submitted { get; set; } = new();

    public bool IsFocused => Focused == this;

    public string Text
    {
        get => text;
        set
        {
            isProposal = false;
            value = Limit(value ?? "");
            // The same text raises nothing and leaves the caret where it is.
            if (text == value)
                return;
            text = value;
            at = text.Length;
            Show();
            Changed.Raise(text);
        }
    }

    /// <summary>Sets a text that the first typed letter replaces.</summary>
    public void Propose(string proposal)
    {
        Text = proposal;
        // Must follow the setter, which clears the flag.
        isProposal = true;
    }

    public void StartTyping()
    {
        Current.Value = this;
        at = text.Length;
        Show();
    }

    public void StopTyping()
    {
        // An input without the focus must not take it from another, for example when it is
        // deactivated.
        if (Current.Value == this)
            Current.Value = null;
        Show();
    }

    protected internal override void OnCreated()
    {
        Owner.GetOrAdd<PressArea>().Clicked.AddBuiltIn(StartTyping);
        Show();
    }

    protected internal override void OnDeactivated() => StopTyping();

    protected internal override void OnFrame()
    {
        if (!IsFocused)
            return;
        // Visible for the first 0.6 of each second. Edits and caret moves below call Show, which
        // turns it on again for this frame.
        if (caret != null)
            caret.Active = Clock.RealTime % 1 < 0.6;
        if (Input.Typed.Length > 0)
            Type(Input.Typed);
        if (Input.KeysDown.Any(IsPaste))
            Type(Application.Clipboard);
        if (Repeats(Key.Backspace) && at > 0)
            Replace(at - 1, 1, "");
        if (Repeats(Key.Delete) && at < text.Length)
            Replace(at, 1, "");
        if (Repeats(Key.Left))
            MoveCaret(at - 1);
        if (Repeats(Key.Right))
            MoveCaret(at + 1);
        if (Input.WasPressed(Key.Home))
            MoveCaret(0);
        if (Input.WasPressed(Key.End))
            MoveCaret(text.Length);
        if (Input.KeysDown.Any(MovesFocus))
            StopTyping();
        if (!Input.WasPressed(Key.Enter) && !Input.WasPressed(Key.PadSouth))
            return;
        // The focus goes first, so a listener of Submitted can call StartTyping and keep it.
        StopTyping();
        Submitted.Raise(text);
    }

    /// <summary>A gamepad cannot type, so its directions and shoulder buttons leave the field.</summary>
    private static bool MovesFocus(Key key) =>
        key is Key.PadUp or Key.PadDown or Key.PadLeft or Key.PadRight or Key.PadLeftShoulder or Key.PadRightShoulder;

    /// <summary>In a quick press, Ctrl may be up again in the same frame.</summary>
    private static bool IsPaste(Key key) =>
        key.Label() == "V"
        && (
            Input.IsHeld(Key.LeftControl)
            || Input.IsHeld(Key.RightControl)
            || Input.WasReleased(Key.LeftControl)
            || Input.WasReleased(Key.RightControl)
        );

    private void Type(string typed)
    {
        var fitting = new string([.. typed.Where(IsAllowed)]);
        // With a limit of 10 and 8 letters, 10 - 8 + 0 = 2 more fit; a proposal of 8 letters is
        // replaced whole, so 10 - 8 + 8 = 10 fit. The clamp covers a text that is already too
        // long.
        var (from, replaced) = isProposal ? (0, text.Length) : (at, 0);
        if (CharacterLimit > 0)
            fitting = fitting[..Math.Clamp(CharacterLimit - text.Length + replaced, 0, fitting.Length)];
        if (fitting.Length > 0)
            Replace(from, replaced, fitting);
    }

    private void Replace(int from, int count, string by)
    {
        isProposal = false;
        text = text.Remove(from, count).Insert(from, by);
        at = from + by.Length;
        Show();
        Changed.Raise(text);
    }

    private void MoveCaret(int place)
    {
        isProposal = false;
        at = Math.Clamp(place, 0, text.Length);
        Show();
    }

    private string Limit(string value) => CharacterLimit > 0 && value.Length > CharacterLimit ? value[..CharacterLimit] : value;

    private bool IsAllowed(char letter) =>
        !char.IsControl(letter)
        && Allowed switch
        {
            TextInputFilter.Digits => char.IsAsciiDigit(letter),
            TextInputFilter.LettersAndDigits => char.IsLetterOrDigit(letter),
            _ => true,
        };

    /// <summary>
    /// True in the frame of the press, after 0.4 seconds of holding and then every 0.04, at most
    /// once a frame.
    /// </summary>
    private bool Repeats(Key key)
    {
        if (Input.WasPressed(key))
        {
            repeatIn = RepeatAfter;
            return true;
        }
        if (!Input.IsHeld(key) || (repeatIn -= Clock.RealDelta) > 0)
            return false;
        repeatIn = RepeatEvery;
        return true;
    }

    private void Show()
    {
        // Text may be set before the label is there; OnCreated calls this again.
        if (label == null)
            return;
        label.HasMarkup = false;
        label.Text = text;
        if (hint != null)
            hint.Enabled = text.Length == 0 && !IsFocused;
        if (caret == null)
            return;
        caret.Active = IsFocused;
        var place = caret.Transform.LocalPosition;
        // Starts at the label's left edge: a label at 0 with its edge at -50 and a measured width
        // of 30 puts the caret at -19.
        caret.Transform.LocalPosition = new(
            label.Transform.LocalPosition.X + label.LocalRect.Left + label.WidthOf(at) + 1,
            place.Y,
            place.Z
        );
    }
}
