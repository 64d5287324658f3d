/*
 * Carries a spirit's index and its optional portrait into the frame's setup.
 */
namespace Tessary.Client.Game.Spire.Negotiation;

public readonly record struct DiplomacyFrameMediatorData(int FrameIndex, Sprite? PortraitSprite);
