/*
 * Log tags for single sign-on, split into native, engine and post-process-build messages.
 */
namespace Tessary.Client.Core.Libraries.SingleSignOn;

[LoggerTag]
public enum LoggerSSO
{
    SSO_Native,
    SSO_Engine,
    SSO_PostProcessBuild,
}
