/*
 * The shape of a callback that receives a login error as text.
 */
namespace Tessary.Client.Core.Accounts.Facebook;

public delegate void LoginErrorCallback(string error);
