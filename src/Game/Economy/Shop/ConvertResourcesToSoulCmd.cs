namespace Vitrail.Economy;

public sealed class ConvertResourcesToSoulSignal : Signal<ResourcesConvertParameter>;

/// <param name="convertAll">Converts the whole stock, whatever the amount.</param>
public sealed record ResourcesConvertParameter(ResourcesType type, float amount, bool convertAll);
