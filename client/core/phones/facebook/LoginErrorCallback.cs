/*
 * Receives the reason for a failed sign-in. FacebookController does not call it after a
 * cancellation.
 */
namespace Tessary.Client.Core.Phones.Facebook;

public delegate void LoginErrorCallback(string error);
