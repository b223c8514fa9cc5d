/*
 * Lists language codes whose numbers follow from their order, starting at 0.
 */
namespace Tavrik.Model;

[Record("d83d6cb4-28a5-420b-953e-535c63c40f81")]
public enum LanguageCodes
{
    zh_cn, zh_tw, en_us, en_uk, jp,
}
