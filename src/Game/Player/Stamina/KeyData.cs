using System.Globalization;
using System.Text.Json.Serialization;

namespace Vitrail.Player;

/// <summary>A counter of keys or tickets that may grow with time. Times are seconds since 1970.</summary>
public sealed class KeyData
{
    /// <summary>Seconds in which one key grows.</summary>
    [JsonInclude]
    private int interval = 99999;

    [JsonInclude]
    private int maxKey;

    /// <summary>The fraction belongs to the next key.</summary>
    [JsonInclude]
    private float curKey;

    [JsonInclude]
    private string lastTimeRecovery = "0";

    [JsonInclude]
    private bool enableAutoRecovery = true;

    [JsonInclude]
    private int totalConsume;

    [JsonInclude]
    private int bonusKeyMax;

    public int MaxKey => maxKey + bonusKeyMax;
    public int BonusKeyMax => bonusKeyMax;
    public int TotalConsume => totalConsume;

    [JsonIgnore]
    public int Interval => interval;

    private long LastTimeRecovery
    {
        get => long.Parse(lastTimeRecovery, CultureInfo.InvariantCulture);
        set => lastTimeRecovery = value.ToString(CultureInfo.InvariantCulture);
    }

    public void SetupConfig(int maxKey, int intervalInSeconds, bool enableAuto)
    {
        this.maxKey = maxKey;
        interval = intervalInSeconds;
        enableAutoRecovery = enableAuto;
    }

    public void SetupConfigMaxKey(int maxKey) => this.maxKey = maxKey;

    public void AddBonusKeyMax(int value)
    {
        if (value >= 1)
            bonusKeyMax += value;
    }

    public void SetCurrentKey(float value) => curKey = Math.Max(0, value);

    public void AddKey(float value) => curKey += Math.Abs(value);

    public void AddKey(float value, float limit) => curKey = Math.Min(curKey + Math.Abs(value), limit);

    public void ConsumeKey(int value)
    {
        totalConsume += value;
        curKey = Math.Max(0, curKey - Math.Abs(value));
    }

    /// <summary>Undoes <see cref="ConsumeKey"/>.</summary>
    public void RefundKey(int value)
    {
        totalConsume -= value;
        AddKey(value);
    }

    public void SetKeyToMax() => curKey = MaxKey;

    /// <summary>The keys held at a time, with the part of the next one that has grown. Moves the record forward to that time.</summary>
    public float CurrentKey(long now, int capacity, int interval)
    {
        if (!enableAutoRecovery)
            return curKey;
        Recover(now, capacity, interval);
        if (curKey >= capacity || interval <= 0)
            return curKey;
        return Math.Max(0, (float)(curKey + (now - LastTimeRecovery) / (double)interval));
    }

    /// <summary>The keys held now. As the next two, this moves the record forward.</summary>
    public float CurrentKeyNow() => CurrentKey(TimeUtils.CurrentTimeInSecond(), MaxKey, interval);

    /// <summary>Seconds until the maximum is reached.</summary>
    public int GetTimeToRecoveryFull() => Numbers.ToInt(Math.Max(0, MaxKey - (double)CurrentKeyNow()) * interval);

    /// <summary>Seconds until the next whole key; 0 when there is room for none.</summary>
    public int GetTimeToRecoveryNewKey()
    {
        double keys = CurrentKeyNow();
        return keys >= MaxKey ? 0 : Numbers.Round((Math.Floor(keys) + 1 - keys) * interval);
    }

    private void Recover(long now, int capacity, int interval)
    {
        // A clock that went back restarts, and a full counter saves up no time.
        if (LastTimeRecovery >= now || curKey >= capacity)
        {
            LastTimeRecovery = now;
            return;
        }
        if (interval <= 0)
            return;
        var grown = (now - LastTimeRecovery) / interval;
        LastTimeRecovery += grown * interval;
        curKey = Math.Min(capacity, curKey + grown);
    }
}
