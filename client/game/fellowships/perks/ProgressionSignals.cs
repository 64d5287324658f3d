namespace Tessary.Client.Game.Fellowships.Perks;

public sealed class FellowshipProgressionUpdatedSignal : Signal<FellowshipProgressionUpdatedSignal>;
