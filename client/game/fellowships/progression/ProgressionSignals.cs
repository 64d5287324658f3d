namespace Tessary.Client.Game.Fellowships.Progression;

public sealed class FellowshipProgressionUpdatedSignal : Signal<FellowshipProgressionUpdatedSignal>;
