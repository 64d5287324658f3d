namespace Tessary.Client.Core.Communication.Chat;

/// <param name="MaxAmountOfMessagesStoredInternally">For each channel; 0 keeps none.</param>
public readonly record struct ChatConfiguration(uint MaxAmountOfMessagesStoredInternally);
