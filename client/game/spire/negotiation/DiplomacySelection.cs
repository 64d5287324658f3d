/*
 * Pairs a spirit's index with the good chosen for it.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Negotiation;

public sealed record DiplomacySelection(int FrameIndex, Resource SelectedResource) : IDiplomacySelection;
