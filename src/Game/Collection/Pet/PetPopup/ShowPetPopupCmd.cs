namespace Vitrail.Collection;

public sealed class ShowPetPopupSignal : Signal;
