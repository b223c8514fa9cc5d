/*
 * Combines two documents and compares the result with the fully written form, in which attributes
 * are elements and maps are lists with commas.
 */
using System.Xml.Linq;
using Tavrik.Data;

namespace Tavrik.Tests.Config;

public class BoardSourcesTests
{
    [Fact]
    public void ShortFormsAreWrittenOut()
    {
        // C copies B, which comes later and itself copies A. So C gets its remark from B, but its
        // map and music from A.
        var data = BoardSources.Combine(
            """<data><Level><L like="B" Key="C"/><L Key="A" Remark="a" BgmId="1"><LayerMain> . Num1 <!-- top --> Void </LayerMain></L></Level></data>""",
            """<data><Level><L like="A" Key="B" Remark="b"/></Level></data>""");

        Assert.Equal(XElement.Parse("""
            <data>
              <Level>
                <L><Key>C</Key><Remark>b</Remark><LayerMain>E,Num1,Void</LayerMain><BgmId>1</BgmId></L>
                <L><LayerMain>E,Num1,Void</LayerMain><Key>A</Key><Remark>a</Remark><BgmId>1</BgmId></L>
                <L><Key>B</Key><Remark>b</Remark><LayerMain>E,Num1,Void</LayerMain><BgmId>1</BgmId></L>
              </Level>
            </data>
            """).ToString(), data.ToString());
    }
}
