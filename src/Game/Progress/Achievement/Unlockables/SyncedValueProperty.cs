namespace Vitrail.Progress.Unlockables;

/// <summary>A counter whose value is stored outside the engine.</summary>
public sealed class SyncedValueProperty(
    int id,
    SyncedValueProperty.Value syncedValue,
    ActivationRule activationRule,
    int activationValue,
    int initialValue,
    string[] tags,
    Cookie[] cookies
)
{
    public interface Value
    {
        int Get();

        /// <summary>May drop the write.</summary>
        void Set(int value);
    }

    public int Id => id;
    public ActivationRule ActivationRule => activationRule;
    public string[] Tags => tags;

    /// <summary>What a report must carry to count.</summary>
    public Cookie[] Cookies => cookies;
    public bool IsActive => activationRule.IsActive(GetValue(), activationValue);

    public int GetValue() => syncedValue.Get();

    public void SetValue(int value) => syncedValue.Set(value);

    public void Reset() => SetValue(initialValue);
}
