namespace Tessary.Client.Core.Communication.Chat;

/// <param name="MaxAmountOfMessagesStoredInternally">The number of messages to keep for each channel.</param>
public readonly record struct ChatConfiguration(uint MaxAmountOfMessagesStoredInternally);
