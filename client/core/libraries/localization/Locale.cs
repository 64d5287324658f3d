namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>Languages with their countries. The names are the codes used in file names and requests.</summary>
public enum Locale
{
    Unknown,
    ar_AE, es_AR, bs_BA, bg_BG, pt_BR, de_CH, zh_CN, cs_CZ, da_DK, de_DE,
    en_DK, es_ES, fi_FI, fr_FR, el_GR, hr_HR, hu_HU, id_ID, he_IL, it_IT,
    ja_JP, ko_KR, lt_LT, es_MX, nl_NL, nb_NO, pl_PL, pt_PT, ro_RO, sr_CS,
    ru_RU, en_SG, sl_SI, sk_SK, sv_SE, th_TH, tr_TR, en_GB, en_US, zh_TW,
}
