using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Spire.Negotiation;

public sealed record DiplomacySelection(int FrameIndex, Resource SelectedResource) : IDiplomacySelection;
