using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>The steps in which stamina can be bought, one after the other.</summary>
public sealed class StaminaShopConfig : Config
{
    [JsonInclude]
    private Dictionary<string, StaminaShopElement> staminaShop = [];
    private StaminaShopElement[] steps = [];

    public int GetMaxBuy => steps.Length;

    public void OnMapValue(string text)
    {
        steps = [.. staminaShop.Values.OrderBy(step => step.Id)];
        Log.Info($"StaminaShopConfig - maxBuyStamina = {steps.Length}");
    }

    /// <summary>The step after the given number of purchases; the last one from then on.</summary>
    public StaminaShopElement GetStaminaShopConfigAtNum(int bought) => steps[Math.Min(bought, steps.Length - 1)];

    /// <summary>The stamina per purchase: a fraction of the hero's maximum, in tens.</summary>
    public int GetBuyStaminaValueAtNum(int bought, int maxStamina) =>
        10
        * Numbers.ToInt(
            Math.Round(maxStamina / 10f / GetStaminaShopConfigAtNum(bought).BuyStaminaValueConst, MidpointRounding.AwayFromZero)
        );

    public int GetBuyStaminaPriceAtNum(int bought, int maxStamina) =>
        Numbers.ToInt(GetStaminaShopConfigAtNum(bought).BuyStaminaPriceRate * (GetBuyStaminaValueAtNum(bought, maxStamina) * 5));
}

public sealed class StaminaShopElement
{
    [JsonInclude]
    private int id,
        adStaminaValue;

    [JsonInclude]
    private float buyStaminaValueConst,
        buyStaminaPriceRate;

    public int Id => id;

    /// <summary>What a video gives in place of a purchase.</summary>
    public int AdStaminaValue => adStaminaValue;

    /// <summary>The part of the hero's stamina that is sold: 2 for a half.</summary>
    public float BuyStaminaValueConst => buyStaminaValueConst;

    /// <summary>The price of a fifth of a point.</summary>
    public float BuyStaminaPriceRate => buyStaminaPriceRate;
}
